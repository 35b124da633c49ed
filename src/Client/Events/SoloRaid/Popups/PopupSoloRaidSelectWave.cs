namespace VEM.Events;

public sealed class PopupSoloRaidSelectWaveModel(int maxRound) : ReadingPopupModel
{
    public int MaxRound => maxRound;

    /// <summary>The chosen round; 0 for none.</summary>
    public int SelectRound { get; set; }
}

[FromTemplate]
public sealed class PopupSoloRaidSelectWaveView : PopupViewBase
{
    List<ButtonWrapper> waveButtonList = [];

    /// <summary>Raised with the number of the chosen round, from 1.</summary>
    public Observable<int> OnClickWave => waveButtonList.Select((button, place) => button.OnClick.Select(_ => place + 1)).Merge();

    public override Task UpdateView(IModel model)
    {
        foreach (var (place, button) in waveButtonList.Index())
            button.Object.SetActive(place < ((PopupSoloRaidSelectWaveModel)model).MaxRound);
        return base.UpdateView(model);
    }
}

/// <summary>Lets the player choose the round to practise.</summary>
public sealed class PopupSoloRaidSelectWavePresenter()
    : PopupPresenterBase<PopupSoloRaidSelectWaveModel, PopupSoloRaidSelectWaveView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidSelectWaveView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidSelectWaveModel model, PopupSoloRaidSelectWaveView view)
    {
        On(view.OnClickWave, Choose, Se.Select);
        return view.UpdateView(model);

        Task Choose(int round)
        {
            model.SelectRound = round;
            Answer(DialogButton.Yes);
            return Task.CompletedTask;
        }
    }
}
