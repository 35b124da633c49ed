namespace VEM.Events;

/// <summary>The window in which a top lists its stages, under their tabs.</summary>
[FromTemplate]
public sealed class EventStageWindowView : Component
{
    TabView tabView = null!;
    SceneObject eventEndIcon = null!;
    SceneObject endRibbon = null!;

    /// <summary>How high over the window's top the ribbon hangs: in the place of the tabs, or smaller above them.</summary>
    const float RibbonHeight = 14;
    const float RibbonHeightOverTabs = 40;
    const float RibbonScaleOverTabs = 0.6f;

    bool isEnded;

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>The stages of an ended event are dimmed, but take touches: the server decides.</summary>
    public void ShowEnded(bool isEnded)
    {
        this.isEnded = isEnded;
        eventEndIcon.SetActive(isEnded);
        tabView.Object.SetActive(false);
    }

    /// <summary>An event with a single list shows no tabs.</summary>
    /// <param name="hearsLocked">Whether a locked tab reports taps.</param>
    /// <param name="outlastsEvent">Whether an ended event shows them too.</param>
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
