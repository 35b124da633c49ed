namespace VEM.Events;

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
