namespace VEM.Quest;

/// <summary>Shows what has been unlocked.</summary>
public sealed class UnlockNotice(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>Shows the list, unless it is empty.</summary>
    /// <param name="nowhere">The screen to open for a link without a target.</param>
    /// <returns>The screen to which the player wants to go; null for none.</returns>
    public async Task<PresenterModel?> AskLink(ContentsUnlockListEntity[] unlocked, Presenter nowhere)
    {
        if (unlocked.Length == 0)
            return null;
        var popup = new PopupLockReleaseModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        popup.InjectData(unlocked.Select(Row));
        await Ask<PopupLockReleasePresenter>(popup);
        return popup.GetSelectedLockReleaseModel() is { } link
            ? SceneTransition.GetSceneTransition(nowhere, link.MoveType, link.MoveValue1, link.MoveValue2, link.MoveValue3, 0)
            : null;

        static LockReleaseModel Row(ContentsUnlockListEntity content, int index)
        {
            var row = new LockReleaseModel();
            row.InjectData(index, content);
            return row;
        }
    }
}
