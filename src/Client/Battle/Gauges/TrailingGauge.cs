namespace VEM.Battle;

/// <summary>
/// A bar that highlights its last change: a loss stays visible for a moment, and a gain is shown in advance. The value is a fraction of the
/// maximum. Values above 1 are drawn on top, if the template has bars for them.
/// </summary>
[FromTemplate]
public sealed class TrailingGauge : Component
{
    const float TrailWait = 0.4f;

    /// <summary>How much longer the loss of a whole action stays visible.</summary>
    const float SettleWait = 0.2f;

    const float HealWait = 1.1f;
    const float CatchUpSeconds = 0.3f;
    const float RiseSeconds = 0.6f;

    static readonly SKColor damageGagueColor = new(255, 236, 191);
    static readonly SKColor healGagueColor = new(190, 246, 0);

    Image mainGauge = null!;
    Image subGauge = null!;
    Image overMainGauge = null!;
    Image overSubGauge = null!;

    float front;
    float back;
    float wait;
    float speed;

    public float Value { get; private set; }

    /// <summary>How far the value can exceed 1.</summary>
    public float OverRoom { get; set; }

    public bool IsOverFull => OverRoom > 0 && front >= 1 + OverRoom - 0.0005f;

    /// <summary>Fills the bar from 0 up to a value.</summary>
    public void Rise(float share)
    {
        Value = share;
        front = 0;
        back = 0;
        wait = 0;
        speed = share / RiseSeconds;
        Draw();
    }

    /// <param name="holdsTrail">Whether the loss stays visible until <see cref="Settle"/>, so that all blows of an action add up.</param>
    public void Show(float share, bool holdsTrail = false)
    {
        if (share == Value)
            return;
        bool isLoss = share < Value;
        (front, back) = isLoss ? (share, Math.Max(back, Value)) : (Value, share);
        subGauge.Color = overSubGauge.Color = isLoss ? damageGagueColor : healGagueColor;
        Value = share;
        wait =
            holdsTrail ? float.PositiveInfinity
            : isLoss ? TrailWait
            : HealWait;
        speed = (back - front) / CatchUpSeconds;
        Draw();
    }

    public void Settle() => wait = Math.Min(wait, SettleWait + TrailWait);

    protected override void Update()
    {
        if ((front == Value && back == Value) || (wait -= Clock.Delta) > 0)
            return;
        front = Math.Min(front + speed * Clock.Delta, Value);
        back = Math.Max(back - speed * Clock.Delta, back < Value ? front : Value);
        Draw();
    }

    void Draw()
    {
        (mainGauge.FillAmount, subGauge.FillAmount) = (front, back);
        (overMainGauge.FillAmount, overSubGauge.FillAmount) = (Beyond(front), Beyond(back));
    }

    float Beyond(float share) => OverRoom > 0 ? (share - 1) / OverRoom : 0;
}
