namespace VEM.Events;

/// <summary>The view of a top, with the parts that most kinds take from the events' kit.</summary>
public abstract class EventTopView : SubViewBase
{
    [FromTemplate(Optional = true)]
    protected EventCommonView? common;

    [FromTemplate(Optional = true)]
    protected EventStageWindowView? stageWindow;

    public EventCommonView? Common => common;
    public EventStageWindowView? StageWindow => stageWindow;

    /// <summary>Sets the common parts at once; the task ends when their pictures stand.</summary>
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
