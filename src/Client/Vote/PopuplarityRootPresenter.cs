namespace VEM.Vote;

/// <summary>The theatre in which the popularity vote is held, and its result is told.</summary>
public sealed class PopuplarityRootPresenter(PopuplarityRootModel model, PopuplarityRootView view)
    : RootPresenterBase<PopuplarityRootModel, PopuplarityRootView>(model, view)
{
    protected override async Task Setup()
    {
        string theatre = $"Assets/AssetBundles/Background/Popuplarity{GameManager.Instance.QualityFolderName}/bg.png";
        await Task.WhenAll(BackGroundController.UpdateBackGround_FullPath(theatre), FooterController.Hide());
        model.Enter(SceneController.CurrentPresenter?.PresenterElementsModel);
        await Host(model.Type, view.SubScreens);
    }
}
