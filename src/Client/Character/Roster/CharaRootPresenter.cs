namespace VEM.Character;

public sealed class CharaRootLifetimeScope : ScreenScope<CharaRootModel, CharaRootView, CharaRootPresenter>;

/// <summary>The character scene, which contains the roster and the detail pages.</summary>
[SubScreen<CharaDetailEquipPresenter>(CharaSubPresenterType.Equip, CharaDetailView.Template)]
public sealed class CharaRootPresenter(CharaRootModel model, CharaRootView view)
    : RootPresenterBase<CharaRootModel, CharaRootView>(model, view)
{
    protected override async Task Setup()
    {
        IPresenterElementsModel? entry = SceneController.CurrentPresenter?.PresenterElementsModel;
        model.Restore(entry);
        if (model.Type.Value != CharaSubPresenterType.List && entry is PreparetionTopPresenterElementsModel page)
            await BackGroundController.UpdateBackGround(page.BackGroundType);
        await Host(model.Type, view.roots);
    }
}
