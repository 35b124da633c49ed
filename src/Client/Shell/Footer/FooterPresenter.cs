namespace VEM.Footer;

/// <summary>Connects the footer's model with its view.</summary>
public class FooterPresenter
{
    readonly Subject<FooterBtnType> onClickSubject = new();
    FooterModel model = new();
    FooterView? view;

    /// <summary>The clicks on buttons, until this footer is destroyed.</summary>
    public Observable<FooterBtnType> OnClick => view is null ? onClickSubject : onClickSubject.TakeUntil(view.Gone);

    public Task<bool> Initialize(SceneObject root)
    {
        view?.Object.Destroy();
        view = null;
        model = new FooterModel();
        if (Templates.Get("Prefab/View/Footer/FooterView") is not { } template)
            return Task.FromResult(false);
        view = template.Instantiate<FooterView>(root);
        view.Initialize();
        Bind(view);
        view.Object.SetActive(false);
        return Task.FromResult(true);
    }

    void Bind(FooterView view)
    {
        Follow(model.Selected, view.UpdateSelected);
        Follow(view.OnClick, onClickSubject.OnNext);
        Follow(view.OnEnter, view.UpdateMouseOver);
        Follow(view.OnExit, view.UpdateMouseExit);
        for (var type = FooterBtnType.Home; type < FooterBtnType.Max; type++)
        {
            FooterBtnType button = type;
            Follow(model.FooterBtns[(int)type].Interactable, value => view.UpdateButtonInteractable(button, value));
            Follow(model.FooterBtns[(int)type].Badged, value => view.UpdateButtonBadged(button, value));
        }

        void Follow<T>(Observable<T> value, Action<T> update) => value.TakeUntil(view.Gone).Subscribe(update);
    }

    public void InjectData(UserEntity userEntity)
    {
        for (int i = 0; i < model.FooterBtns.Length; i++)
            model.FooterBtns[i].SetInteractable(userEntity.GetFooterBtnInteractable(i));
    }

    public void InjectData(UserEntity userEntity, FooterBtnType type)
    {
        InjectData(userEntity);
        InjectData(type);
    }

    public void InjectData(FooterBtnType type)
    {
        model.SetSelected(type);
        if (SceneController.CurrentPresenter?.Presenter != VEM.SceneManagement.Presenter.Home)
            view?.UpdateCampQuestNoticeIcon(false);
    }

    public void InjectBadgeData(FooterBadgeDataEntity _entity)
    {
        foreach (ButtonModel button in model.FooterBtns)
            button.SetBadged(false);
        UpdateShopBadge(_entity.shop_batch.IsSet());
        ShowGachaNews(_entity.gacha_batch, _entity.gacha_tooltip_file_name);
        view?.UpdateCampQuestNoticeIcon(_entity.camp_quest_batch.IsSet());
    }

    public void UpdateShopBadge(bool isOn) => model.FooterBtns[(int)FooterBtnType.Shop].SetBadged(isOn);

    public void InjectBadgeData(GachaFooterDataEntity _entity) => ShowGachaNews(_entity.gacha_badge, _entity.gacha_tooltip_file_name);

    /// <summary>Announces news on the gacha button: with a picture if there is one, otherwise with a badge.</summary>
    void ShowGachaNews(int badge, string? tooltip)
    {
        model.FooterBtns[(int)FooterBtnType.Gacha].SetBadged(badge >= 1 && string.IsNullOrEmpty(tooltip));
        view?.UpdateGachaNoticeIcon(tooltip);
    }

    public void SaveCurrentBgmId(string? bgmId) => model.CurrentBgmId = bgmId;

    public string? GetCurrentBgmId() => model.CurrentBgmId;

    public Task Show(bool forced) => view?.Show(forced) ?? Task.CompletedTask;

    public Task Hide() => view?.Hide() ?? Task.CompletedTask;

    public bool IsActive() => view?.IsActive() ?? false;

    public void SetSelectedFooter(FooterBtnType _type)
    {
        if (_type < FooterBtnType.Max)
            model.SetSelected(_type);
    }
}
