namespace VEM.Quest;

/// <summary>The last question before the all-skip runs.</summary>
public sealed class PopupDailySkipCheckPresenter()
    : PopupPresenterBase<PopupDailySkipCheckModel, PopupDailySkipCheckView>(
        "Assets/Prefabs/Popup/Quest/DailySkip/PopupDailySkipCheck.prefab"
    );
