/*
 * Scrolls the list of teams and passes on clicks of the update button to its subscribers.
 */
namespace VEM.Quest;

public sealed class PopupExFinisTeamListView : ScrollingPopupView
{
    [FromTemplate]
    ButtonWrapper updateButton = null!;

    [FromTemplate]
    public PopupStageListView Teams { get; private set; } = null!;

    public Observable<Unit> OnClickUpdate => updateButton.OnClick;
}
