namespace VEM.PictureBook;

/// <summary>The picture book. It lies in the library, and has its room and its music.</summary>
public sealed class PictureBookRootPresenter(PictureBookRootModel model, PictureBookRootView view)
    : RootPresenterBase<PictureBookRootModel, PictureBookRootView>(model, view)
{
    protected override async Task Setup()
    {
        SoundManager.Instance.StopAll();
        await Task.WhenAll(BackGroundController.UpdateBackGround(BackGroundType.Story), ScreenMusic.Play(StoryRootPresenter.Music));
        var way = SceneController.CurrentPresenter?.PresenterElementsModel as PictureBookPresenterElementsModel;
        if (way?.Type == PictureBookRootSubPresenterType.Profile)
        {
            // The top, which otherwise asks for the book, is passed by.
            model.InjectData(await Fetch<PictureBookListRepository>(ApiName.PictureBookList));
            model.TabType = way.TabType;
            model.OpenProfile(way.CharaId);
        }
        await Host(model.Type, view.SubScreens);
    }

    /// <summary>Header and footer of a sub-screen.</summary>
    internal static void ShowShell(TextType name, bool useHeaderElements)
    {
        UserEntity user = RepositoryClient.Envelope!.user_data;
        HeaderController.InjectData(user, useBackBtn: true, name, useHeaderElements, isHelpButton: true);
        FooterController.InjectData(user, FooterBtnType.Home);
    }
}
