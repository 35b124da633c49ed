namespace VEM.Battle;

/// <summary>
/// The stun gauge as a row of pips, which get narrower if there are many. Lost and restored pips change immediately. After a break, the row
/// fills up one by one.
/// </summary>
public sealed class ZORBattleTeamStan : Component
{
    const float StunGaugeSpeed = 0.1f;
    const float WidestPip = 24;
    const string GaugeStatus = "GaugeStatus";

    [FromTemplate]
    Template pipTemplate = null!;

    readonly List<Animator> stanGage = [];
    int lit;
    double nextLight;
    bool isFilling;

    public void Initialize(int max)
    {
        stanGage.ForEach(pip => pip.Object.DestroyNow());
        stanGage.Clear();
        lit = 0;
        float step = Math.Min(WidestPip, Place.Size.X / Math.Max(max, 1));
        for (int i = 0; i < max; i++)
        {
            Animator pip = pipTemplate.Instantiate<Animator>(Object);
            pip.Place.AnchoredPosition = new Vector2(step * i, 0);
            pip.Place.LocalScale = new Vector3(step / WidestPip, 1, 1);
            stanGage.Add(pip);
        }
    }

    /// <summary>Shows this number of lit pips. Call it in every frame.</summary>
    public void Show(int now)
    {
        now = Math.Clamp(now, 0, stanGage.Count);
        while (lit > now)
            stanGage[--lit].SetInteger(GaugeStatus, 0);
        isFilling = lit < now && (isFilling || lit == 0);
        for (; lit < now && !(isFilling && Clock.Now < nextLight); nextLight = Clock.Now + StunGaugeSpeed)
            stanGage[lit++].SetInteger(GaugeStatus, 1);
    }
}
