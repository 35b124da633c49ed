namespace VEM.Profile;

/// <summary>The player's own profile, where everything can be edited.</summary>
[SubScreen(ProfileSubPresenterType.Top, "Assets/Prefabs/View/Profile/ProfileTopView.prefab")]
public sealed partial class ProfileTopPresenter(ProfileTopModel model, ProfileTopView view, ProfileRootModel root)
    : PresenterBase<ProfileTopModel, ProfileTopView>(model, view)
{
    ProfileDataModel Profile => model.ProfileDataModel;

    protected override async Task Setup()
    {
        await Reload();
        ShowBars(TextType.PROFILE, FooterBtnType.Home, hasResources: false);
    }

    async Task Reload()
    {
        model.ProfileDataModel = new ProfileDataModel((await Fetch<ProfileDataRepository>(ApiName.ProfileData)).result);
        await UpdateView();
    }

    Task UpdateView() => view.Sheet.UpdateView(Profile);

    protected override void SubscribeTriggers()
    {
        ProfileSheetView sheet = view.Sheet;
        On(sheet.OnClickTab, sheet.ChangeProfile, Se.Select);
        On(sheet.OnClickTrophyButton, GotoTrophies, Se.Select);
        On(sheet.profileContent.OnClickStatusButtons, OnStatus, Se.Select);
        On(sheet.profileContent.OnHoldRentalChara, () => new PlayerProfile(this, Profile.OpenId).ShowRentalChara(root), Se.Select);
        On(view.OnClickComment, ChangeComment, Se.Select);
        On(view.OnClickChangeChara, ChangeFavorite, Se.Select);
    }

    protected override Task AfterOpen() => ShowSubTutorial(SubTutorialSceneType.Profile);

    Task OnStatus(ProfileStatusButtons row) =>
        row switch
        {
            ProfileStatusButtons.Name => ChangeName(),
            ProfileStatusButtons.Birthday => SetBirthday(),
            _ => new PlayerProfile(this, Profile.OpenId).PressStatus(row),
        };

    Task GotoTrophies() => LeaveFor(Presenter.Trophy, isSimple: false);
}
