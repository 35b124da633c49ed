namespace VEM.Missions;

/// <summary>A board with the days of a login bonus.</summary>
[FromTemplate]
public abstract class LoginBonusBoardView : Component
{
    protected const string Pictures = "Assets/AssetBundles/Sprites/LoginBonus/";

    /// <summary>Where days can stand.</summary>
    LoginBonusIconView[] Icons = null!;

    /// <summary>Lets the days jump under the stamp.</summary>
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
        // A few days stand in the middle of the board, without an empty row below them.
        foreach (var row in Icons.GroupBy(icon => icon.Object.Parent!))
            row.Key.SetActive(row.Any(icon => icon.Object.ActiveSelf));
        return Task.WhenAll(loads);
    }

    /// <summary>The place of a day, both counted from 0.</summary>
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
