namespace VEM.Events;

public sealed class PopupSoloRaidSelectWaveView : PopupViewBase
{
    [FromTemplate]
    List<ButtonWrapper> waveButtonList = [];

    /// <summary>The round, from 1.</summary>
    public Observable<int> OnClickWave => waveButtonList.Select((button, place) => button.OnClick.Select(_ => place + 1)).Merge();

    public override Task UpdateView(IModel model)
    {
        foreach (var (place, button) in waveButtonList.Index())
        {
            button.Object.SetActive(place < ((PopupSoloRaidSelectWaveModel)model).MaxRound);
            button.Initialize();
        }
        return base.UpdateView(model);
    }
}
