namespace VEM.Quest;

public sealed class PopupFinisEnemyView : ScrollingPopupView
{
    [FromTemplate]
    public PopupStageListView Enemies { get; private set; } = null!;
}
