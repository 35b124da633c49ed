namespace VEM.Header;

public interface IHeaderModel
{
    ReadOnlyReactiveProperty<int> Rank { get; }
    IOwnModel Stamina { get; }
    IItemModel Currency { get; }
    IItemModel Stone { get; }
    IButtonModel StaminaBtn { get; }
    IButtonModel HelpBtn { get; }
    ReadOnlyReactiveProperty<TextType> ScreenName { get; }
    ReadOnlyReactiveProperty<bool> UseBackBtn { get; }
    ReadOnlyReactiveProperty<bool> ShowHeaderElements { get; }
    IButtonModel BeinnerMissionBtn { get; }
    IButtonModel DetailBtn { get; }
    ReadOnlyReactiveProperty<int> CurrentExp { get; }
    ReadOnlyReactiveProperty<int> MaxExp { get; }
    ReadOnlyReactiveProperty<int> AllRecoveryTime { get; }

    IHeaderModel SetRank(int rank);
    IHeaderModel SetStaminaCount(int count);
    IHeaderModel SetStaminaMax(int max);
    IHeaderModel SetCurrencyCount(int count);
    IHeaderModel SetStoneCount(int count);
    IHeaderModel SetStaminaBtnInteractable(bool interactable);
    IHeaderModel SetHelpBtnInteractable(bool interactable);
    IHeaderModel SetHelpBtnActive(bool active);
    IHeaderModel SetScreenName(TextType screenName);
    IHeaderModel SetUseBackBtn(bool useBackBtn);
    IHeaderModel SetShowHeaderElements(bool show);
    IHeaderModel SetDetailBtnInteractable(bool interactable);
    IHeaderModel SetMaxExp(int exp);
    IHeaderModel SetCurrentExp(int exp);
    IHeaderModel SetAllRecoveryTime(int seconds);
    IHeaderModel SetNextRecoveryTime(int seconds);
    IHeaderModel SetRecoveryInterval(int seconds);
    IHeaderModel SetRecommendTime(string time);

    int GetMaxExp();
    int GetCurrentExp();
    TextType GetScreenName();
    bool GetUseBackBtnCondition();
}
