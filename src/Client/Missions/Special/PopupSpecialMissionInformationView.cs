namespace VEM.Missions;

public sealed class PopupSpecialMissionInformationView : PopupViewBase
{
    [FromTemplate]
    ScrollingText informationText = null!;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        informationText.SetText(((PopupSpecialMissionInformationModel)model).Infomation);
    }
}
