namespace VEM.Development;

/// <summary>Lets a tester choose what the next draw gives.</summary>
public sealed class PopupGachaTopDebugSettingPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        var settings = (PopupGachaTopDebugSettingModel)model;
        string path = DebugTemplates.Get("Debug/PopupGachaTopDebugSettingView").Path;
        if (await CreateView<PopupGachaTopDebugSettingView>(path, parent) is not { } choice)
            return null;
        choice.Initialize(new PopupData(idx, 0), settings.ButtonIds, settings.SeNames);
        choice.UpdateView(settings).Forget();
        var units = await RepositoryClient.Get<RequestBase, GachaDebugUnitListRepository>(ApiName.DebugGachaUnitList, new RequestBase());
        if (units is null)
            return null;
        settings.InjectData(units);
        choice.SetOptions(settings.UnitDataList);
        choice.SetIsOn(settings.IsDebug);
        choice.OnConfirm.Take(1).Subscribe(_ => Confirm(choice, settings, idx));
        return await base.Show(idx, parent, immediately);
    }

    static void Confirm(PopupGachaTopDebugSettingView choice, PopupGachaTopDebugSettingModel settings, int idx)
    {
        settings.SelectCompleted?.Invoke(choice.GetIsOn(), [.. choice.CharaNames.Select(name => settings.GetData(name)?.UnitId ?? 0)]);
        PopupController.Hide(new PopupData(idx, 0)).Forget();
    }
}
