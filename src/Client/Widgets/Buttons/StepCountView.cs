namespace VEM.Widgets;

public enum StepCountBtn
{
    MinBtn = 0,
    MinusBtn = 1,
    PlusBtn = 2,
    MaxBtn = 3,
    Max = 4,
}

public static class StepCountBtnExtensions
{
    /// <summary>Returns the new count after a click on the button. The count stays between 0 and the limit.</summary>
    public static int Step(this StepCountBtn button, int count, int max) =>
        button switch
        {
            StepCountBtn.MinBtn => 0,
            StepCountBtn.MinusBtn => Math.Max(count - 1, 0),
            StepCountBtn.PlusBtn => Math.Min(count + 1, max),
            _ => max,
        };
}

/// <summary>
/// Buttons with which the player changes a count. The owner keeps the count and its limits, and sets which buttons can be used.
/// </summary>
[FromTemplate]
public sealed class StepCountView : Component
{
    readonly Subject<StepCountBtn> onClickBtnSubject = new();
    bool isInitialized;

    VEMTextLabel countValueText = null!;

    /// <summary>The buttons, in the order of <see cref="StepCountBtn"/>.</summary>
    List<ButtonWrapper> btns = [];

    /// <summary>Raised when a button is clicked, and repeatedly while minus or plus is held.</summary>
    public Observable<StepCountBtn> OnClickBtn => onClickBtnSubject;

    protected override void Awake() => Initialize();

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        for (int i = 0; i < btns.Count; i++)
        {
            var kind = (StepCountBtn)i;
            btns[i].Initialize();
            btns[i].OnStep.Subscribe(_ => onClickBtnSubject.OnNext(kind));
        }
    }

    public void UpdateView(int count) => countValueText.SetText(count.ToString());

    /// <summary>Shows a count between 0 and a limit. Buttons that would leave this range are disabled.</summary>
    public void UpdateView(int count, int max) =>
        UpdateView(count, step => step is StepCountBtn.MinBtn or StepCountBtn.MinusBtn ? count > 0 : count < max);

    /// <summary>Shows a count, and disables the buttons for which <paramref name="canStep"/> returns false.</summary>
    public void UpdateView(int count, Func<StepCountBtn, bool> canStep)
    {
        UpdateView(count);
        for (StepCountBtn step = 0; step < StepCountBtn.Max; step++)
            SetButtonInteractable(step, canStep(step));
    }

    public void SetButtonInteractable(StepCountBtn btn, bool value) => btns[(int)btn].UpdateInteractable(value);
}
