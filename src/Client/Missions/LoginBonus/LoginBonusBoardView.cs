namespace VEM.Missions;

/// <summary>The base of the boards that show the days of a login bonus.</summary>
[FromTemplate]
public abstract class LoginBonusBoardView : Component
{
    protected const string Pictures = "Assets/AssetBundles/Sprites/LoginBonus/";

    /// <summary>The icons for the days. A bonus with fewer days hides the others.</summary>
    LoginBonusIconView[] Icons = null!;

    /// <summary>The animation in which the days jump when the stamp comes down.</summary>
    TimelinePlayer jolt = null!;

    [FromTemplate(Optional = true)]
    SpriteView? LoginBonusLogo;

    public virtual Task UpdateView(LoginBonusDataModel data)
    {
        List<Task> loads = [LoginBonusLogo?.UpdateRender($"{Pictures}{data.LogoId}.png") ?? Task.CompletedTask];
        int days = data.ItemDetails.Count;
        LoginBonusIconModel?[] shown = new LoginBonusIconModel?[Icons.Length];
        for (int day = 0; day < days; day++)
        {
            if (SlotOf(day, days) < shown.Length)
                shown[SlotOf(day, days)] = data.ItemDetails[day];
        }
        foreach (var (icon, day) in Icons.Zip(shown))
        {
            icon.Object.SetActive(day is not null);
            if (day is not null)
                loads.Add(icon.UpdateView(day));
        }
        // Hide empty rows, so that a few days are in the middle of the board.
        foreach (var row in Icons.GroupBy(icon => icon.Object.Parent!))
            row.Key.SetActive(row.Any(icon => icon.Object.ActiveSelf));
        return Task.WhenAll(loads);
    }

    /// <summary>Returns the index of the icon that shows a day. Both are counted from 0.</summary>
    protected virtual int SlotOf(int day, int days) => day;

    public void GetPlayAnim()
    {
        jolt.Play();
        foreach (LoginBonusIconView icon in Icons)
            icon.PlayAnim();
    }

    public void GetPlayNextAnim()
    {
        foreach (LoginBonusIconView icon in Icons)
            icon.PlayNextAnim();
    }

    protected static Task Show(CharacterView view, PictureModel chara) =>
        view.UpdateChara(chara.GetCharaPath(), chara.GetFaceValue(), chara.GetHasWeaponValue(), chara.GetTransformedValue());
}
