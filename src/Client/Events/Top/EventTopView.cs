namespace VEM.Events;

/// <summary>The base class for the views of events' main screens, with the parts that most kinds of events have.</summary>
public abstract class EventTopView : SubViewBase
{
    [FromTemplate(Optional = true)]
    protected EventCommonView? common;

    [FromTemplate(Optional = true)]
    protected EventStageWindowView? stageWindow;

    public EventCommonView? Common => common;
    public EventStageWindowView? StageWindow => stageWindow;

    /// <summary>Shows the common parts. Completes when their pictures are loaded.</summary>
    public Task ShowEvent(EventDataModel data)
    {
        stageWindow?.ShowEnded(data.IsEnded);
        return common?.Show(data) ?? Task.CompletedTask;
    }

    public override Task Hide()
    {
        common?.UnloadChara();
        return base.Hide();
    }
}
