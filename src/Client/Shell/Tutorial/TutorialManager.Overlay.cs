namespace VEM.Tutorial;

// The tutorial's layer above the screens: the messages and the cursors.
public sealed partial class TutorialManager
{
    /// <summary>The objects at which the battle's cursors point, and the distance between each object and its cursor.</summary>
    static readonly (string Target, Vector3 Offset)[] battleTargets =
    [
        ("ActiveLine", new(116, -22, 0)),
        ("playerGauges/compEx", new(0, -14, 0)),
        ("leaderParameter/skillButtons", new(0, 30, 0)),
    ];

    CanvasGroup overlay = null!;

    /// <summary>Receives the tap that closes a message.</summary>
    CustomEventView eventView = null!;

    TutorialMessageView messageView = null!;
    TutorialCursorView cursorView = null!;
    SceneObject[] battleCursors = null!;

    readonly EarlyTapGuard guard = new();

    /// <summary>The subscription that waits for a tap.</summary>
    IDisposable? disposerViewBind;

    /// <summary>
    /// The position at which the tutorial waits for a tap, for programs that play the game automatically. Null if it waits for none.
    /// </summary>
    public Vector2? AskedTouch =>
        eventView.Object.IsActive ? Vector2.Zero
        : cursorView.Object.IsActive ? StageSearch.MiddleOf(cursorView.Object)
        : null;

    /// <summary>Shows messages one after the other, each until the player has tapped it.</summary>
    public async Task Tell(int[] messages, CancellationToken stop)
    {
        HideMessageBox();
        foreach (int index in messages)
        {
            bool isRead = false;
            await ShowMessage(index, isClickClose: true, () => isRead = true, isMessageHide: index == messages[^1]);
            await Clock.Until(() => isRead, stop);
        }
    }

    /// <summary>Shows a message and its cursor. Both stay until they are hidden.</summary>
    public Task Point(int index) => Task.WhenAll(ShowMessageBox(index), ShowCursor(index));

    /// <summary>Hides the messages and the cursors, and stops waiting for a tap.</summary>
    public void HideOverlay()
    {
        disposerViewBind?.Dispose();
        eventView.Initialize(CustomeEventType.Click);
        eventView.SetPushAnim(false);
        eventView.Object.SetActive(false);
        HideAll();
        foreach (SceneObject cursor in battleCursors)
            cursor.SetActive(false);
    }

    /// <summary>Hides the messages and cursors while a battle is paused: they would cover its menu.</summary>
    protected override void LateUpdate()
    {
        bool isFree = GameManager.Existing is not { IsPauseGame: true };
        (overlay.Alpha, overlay.CatchesHits) = (isFree ? 1 : 0, isFree);
    }

    public void HideMessageBox() => messageView.Object.SetActive(false);

    public void HideCursor() => cursorView.Object.SetActive(false);

    public void HideAll()
    {
        HideMessageBox();
        HideCursor();
    }

    /// <summary>Shows a message instead of the previous one.</summary>
    public Task ShowMessageBox(int index, bool isClickClose = false, Action? onCloseAction = null)
    {
        HideMessageBox();
        return ShowMessage(index, isClickClose, onCloseAction, isMessageHide: true);
    }

    /// <summary>Shows a message. The task ends when the message is visible, and doesn't wait for the player.</summary>
    /// <param name="isClickClose">Whether to wait for a tap anywhere on the screen.</param>
    /// <param name="isMessageHide">Whether the tap hides the message. If not, the next message replaces it.</param>
    public async Task ShowMessage(int index, bool isClickClose, Action? onCloseAction, bool isMessageHide)
    {
        MessageData entry = GetMessageData(index);
        if (entry.Message.Length == 0)
            return;
        await messageView.UpdateView(
            entry.Message,
            entry.Position,
            $"Assets/AssetBundles/Sprites/Chara/Thumb_006/chara_{entry.Speaker}_2_1.png"
        );
        if (entry.MessageDelayTime > 0)
            await Clock.Delay(entry.MessageDelayTime, Gone);
        messageView.Show(waitsForTap: isClickClose);
        if (isClickClose)
            WaitForTap(onCloseAction, isMessageHide);
    }

    void WaitForTap(Action? onCloseAction, bool isMessageHide)
    {
        eventView.Object.SetActive(true);
        guard.Begin();
        disposerViewBind?.Dispose();
        disposerViewBind = eventView
            .OnClick.Where(_ => guard.CanHaveRead)
            .Take(1)
            .Subscribe(_ =>
            {
                if (isMessageHide)
                    HideMessageBox();
                eventView.Object.SetActive(false);
                onCloseAction?.Invoke();
            });
    }

    /// <summary>Shows the cursor that belongs to a message. The task ends when the cursor is visible.</summary>
    public async Task ShowCursor(int index)
    {
        HideCursor();
        MessageData entry = GetMessageData(index);
        if (entry.CursorPosition is null && entry.ObjectName.Length == 0)
            return;
        cursorView.SetDirection(entry.Direction);
        if (Find(entry.ObjectName) is { } target)
            cursorView.SetPosition(target);
        else
            cursorView.SetPosition(entry.CursorPosition?[0] ?? 0, entry.CursorPosition?[1] ?? 0);
        if (entry.CursorDelayTime > 0)
            await Clock.Delay(entry.CursorDelayTime, Gone);
        cursorView.Object.SetActive(true);
    }

    /// <summary>Shows or hides one of the cursors that point at parts of the battle.</summary>
    public void ShowBattleCursor(int no, bool show)
    {
        SceneObject cursor = battleCursors[no];
        if (show && Find(battleTargets[no].Target) is { } target)
        {
            cursor.Place.Position = target.Place.Position;
            cursor.Place.LocalPosition += battleTargets[no].Offset;
            cursor.Place.LocalScale = Vector3.One;
        }
        cursor.SetActive(show);
    }

    /// <param name="path">The object's name, or the names from a parent down to the object, separated by slashes.</param>
    static SceneObject? Find(string path)
    {
        if (path.Length == 0)
            return null;
        string[] names = path.Split('/');
        return Search(GameLoop.Current.Stage.Root);

        SceneObject? Search(SceneObject scene)
        {
            if (!scene.IsActive)
                return null;
            SceneObject? found =
                scene.Name == names[0] ? names.Skip(1).Aggregate((SceneObject?)scene, (at, name) => at?.Child(name)) : null;
            return found ?? scene.Children.Select(Search).FirstOrDefault(each => each is not null);
        }
    }
}
