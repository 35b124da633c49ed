namespace VEM.Missions;

[FromTemplate]
public sealed class PopupSpecialMissionInformationView : PopupViewBase
{
    /// <summary>The maximum by which the window grows for a long hint. An even longer one can be scrolled.</summary>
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
