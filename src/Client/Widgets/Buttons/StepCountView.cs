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
    /// <summary>What the button makes of a count that goes from 0 to a limit.</summary>
    public static int Step(this StepCountBtn button, int count, int max) =>
        button switch
        {
            StepCountBtn.MinBtn => 0,
            StepCountBtn.MinusBtn => Math.Max(count - 1, 0),
            StepCountBtn.PlusBtn => Math.Min(count + 1, max),
            _ => max,
        };
}

/// <summary>Chooses a count. Its owner keeps the count and the limits, and says which buttons work.</summary>
[FromTemplate]
public sealed class StepCountView : Component
{
    readonly Subject<StepCountBtn> onClickBtnSubject = new();
    bool isInitialized;

    VEMTextLabel countValueText = null!;

    /// <summary>In the order of <see cref="StepCountBtn"/>.</summary>
    List<ButtonWrapper> btns = [];

    /// <summary>Minus and plus repeat while they are held.</summary>
    public Observable<StepCountBtn> OnClickBtn => onClickBtnSubject;

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        for (int i = 0; i < btns.Count; i++)
        {
            var kind = (StepCountBtn)i;
            btns[i].Initialize();
            btns[i].OnClick.Subscribe(_ => onClickBtnSubject.OnNext(kind));
            if (kind is StepCountBtn.MinusBtn or StepCountBtn.PlusBtn)
                btns[i].OnHold.Subscribe(_ => onClickBtnSubject.OnNext(kind));
        }
    }

    public void UpdateView(int count) => countValueText.SetText(count.ToString());

    /// <summary>Shows a count that goes from 0 to a limit; the buttons that would leave that range rest.</summary>
    public void UpdateView(int count, int max) =>
        UpdateView(count, step => step is StepCountBtn.MinBtn or StepCountBtn.MinusBtn ? count > 0 : count < max);

    /// <summary>Also greys out the buttons that would change nothing.</summary>
    public void UpdateView(int count, Func<StepCountBtn, bool> canStep)
    {
        UpdateView(count);
        for (StepCountBtn step = 0; step < StepCountBtn.Max; step++)
            SetButtonInteractable(step, canStep(step));
    }

    public void SetButtonInteractable(StepCountBtn btn, bool value) => btns[(int)btn].UpdateInteractable(value);
}
