namespace VEM.Events;

/// <summary>The window in which an event's main screen lists its stages, with tabs above it.</summary>
[FromTemplate]
public sealed class EventStageWindowView : Component
{
    TabView tabView = null!;
    SceneObject eventEndIcon = null!;
    SceneObject endRibbon = null!;

    /// <summary>
    /// The vertical position of the ribbon that marks an ended event. If there are no tabs, the ribbon takes their place; otherwise it is
    /// above them, and smaller.
    /// </summary>
    const float RibbonHeight = 14;
    const float RibbonHeightOverTabs = 40;
    const float RibbonScaleOverTabs = 0.6f;

    bool isEnded;

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>Marks the stages of an ended event. They can still be tapped, because the server decides what is possible.</summary>
    public void ShowEnded(bool isEnded)
    {
        this.isEnded = isEnded;
        eventEndIcon.SetActive(isEnded);
        tabView.Object.SetActive(false);
    }

    /// <summary>Shows the tabs if there are several. After the end of the event, they are usually hidden.</summary>
    /// <param name="hearsLocked">Whether a locked tab reports taps.</param>
    /// <param name="outlastsEvent">Whether the tabs are also shown when the event has ended.</param>
    public void ShowTabs(ITabModel model, bool hearsLocked = false, bool outlastsEvent = false)
    {
        List<ITabItemModel> tabs = model.GetTabsValue();
        bool isShown = (outlastsEvent || !isEnded) && tabs.Count > 1;
        tabView.Object.SetActive(isShown);
        endRibbon.Place.AnchoredPosition = endRibbon.Place.AnchoredPosition with { Y = isShown ? RibbonHeightOverTabs : RibbonHeight };
        endRibbon.Place.LocalScale = new(isShown ? RibbonScaleOverTabs : 1);
        tabView.Show(model);
        foreach (ITabItemModel tab in tabs)
        {
            tabView.UpdateTopic(tab.Id, tab.IsLocked && tab.LockConditionText != "");
            tabView.UpdateTopicText(tab.Id, tab.LockConditionText);
            tabView.LockTouchEnable(tab.Id, hearsLocked);
        }
    }
}
