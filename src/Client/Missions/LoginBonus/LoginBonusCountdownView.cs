namespace VEM.Missions;

/// <summary>The board that counts the days until an event, with a character who looks forward to it.</summary>
[FromTemplate]
public sealed class LoginBonusCountdownView : LoginBonusEventView
{
    /// <summary>The index of the icon that is used if there is only one day.</summary>
    const int Middle = 2;

    CharacterView chara = null!;

    /// <summary>What the character says about the event.</summary>
    VEMTextLabel awaitedText = null!;

    [FromTemplate(Optional = true)]
    SpriteView? windowView;

    public override Task UpdateView(LoginBonusDataModel data)
    {
        awaitedText.SetText(data.DialogUe1);
        return Task.WhenAll(base.UpdateView(data), Show(chara, data.Chara), UpdateWindow($"{Pictures}{data.BgId}.png"));
    }

    /// <summary>Shows the picture of the window that matches the background, or none if there is no such picture.</summary>
    Task UpdateWindow(string background)
    {
        string window = background.Replace("login_bg", "login_window");
        if (windowView is not null && window != background && AssetManager.AssetExists(window))
            return windowView.UpdateRender(window);
        windowView?.UpdateToBlank();
        return Task.CompletedTask;
    }

    protected override int SlotOf(int day, int days) => days == 1 ? Middle : base.SlotOf(day, days);
}
