namespace VEM.Missions;

[FromTemplate]
public sealed class PopupSpecialMissionInformationView : PopupViewBase
{
    /// <summary>How much higher the window becomes for a long hint; the rest scrolls.</summary>
    const float MostGrowth = 260;

    ScrollingText informationText = null!;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        string hint = ((PopupSpecialMissionInformationModel)model).Infomation;
        informationText.SetText(hint);
        window.Place.Size += new Vector2(0, Math.Min(informationText.Lack, MostGrowth));
        informationText.SetText(hint);
    }
}
