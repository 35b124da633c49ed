namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// Sleeves and gloves, in any position of the arm: what the rest of the figure has to know about each, and which drawings it consists of.
/// </summary>
static class Sleeves
{
    static readonly Words<Sleeve> sleeves = new("sleeve")
    {
        ["none"] = new() { Upper = SleevePieces.Cap },
        ["none_gloves"] = new() { Lower = (s, d, arm) => SleevePieces.Gloves(s, d, arm, d.Main, 0.76f) },
        ["short_puff"] = new() { Upper = (s, d, arm) => SleevePieces.Puff(s, d, arm, d.Main, d.Accent, 0.92f) },
        ["off_shoulder"] = new()
        {
            Upper = (s, d, arm) => SleevePieces.Puff(s, d, arm, d.Main, d.Second, 0.72f),
            Lower = (s, d, arm) => SleevePieces.Gloves(s, d, arm, d.Second, 0.72f),
            Hand = d => d.Second,
        },
        ["detached_frill"] = new() { Lower = SleevePieces.Detached },
        ["rolled"] = new() { Upper = SleevePieces.Rolled, BareFrom = 0.5f },
        ["rolled_shirt"] = new()
        {
            IsShirt = true,
            Cut = (d, _) => new(d.Second, 6, SleevePieces.RolledTo),
            Lower = (s, d, arm) => SleevePieces.RolledUp(s, arm, d.Second),
            End = _ => (SleevePieces.RolledTo, 10),
        },
        ["shirt"] = new()
        {
            IsShirt = true,
            Cut = (d, arm) => new(d.Second, 5, SleevePieces.CuffAt(arm) + 0.02f),
            Lower = (s, d, arm) => SleevePieces.Cuff(s, arm, d.Accent),
        },
        ["fitted"] = new()
        {
            Cut = (d, arm) => new(d.Main, 5.5f, SleevePieces.CuffAt(arm) + 0.02f),
            Lower = (s, d, arm) => SleevePieces.Cuff(s, arm, d.Second),
        },
        ["cuffed"] = new()
        {
            Cut = (d, _) => new(d.Main, 7, 1.6f, 4),
            Upper = SleevePieces.Epaulette,
            Lower = SleevePieces.Cuffed,
            Hand = d => d.Second,
        },
        ["long_puff"] = new()
        {
            Cut = (d, _) => new(d.Main, 9, 1.5f, 10),
            Lower = SleevePieces.LongPuff,
            End = _ => (1.82f, 0),
        },
        ["wide_long"] = Wide(78),
        ["dragon_wide"] = Wide(62),
        ["bell"] = new()
        {
            Cut = (d, _) => new(d.Main, 6, 1.25f),
            Lower = HangingSleeves.Bell,
            End = arm => (arm.IsRaised ? 1.66f : 1.81f, 0),
            Uncovered = HangingSleeves.OutOfBell,
        },
        ["over_long"] = new()
        {
            Cut = (d, arm) => new(d.Main, 8, HangingSleeves.OverLongEnd(arm), 6),
            Lower = HangingSleeves.OverLong,
            End = _ => (2, 0),
            Uncovered = HangingSleeves.OutOfOverLong,
        },
        ["pauldrons"] = Armoured(1),
        ["heavy_pauldrons"] = Armoured(1.35f),
    };

    static Sleeve Wide(float drop) =>
        new()
        {
            Cut = (d, _) => new(d.Main, 7, 1.2f),
            Lower = (s, d, arm) => HangingSleeves.Wide(s, d, arm, drop),
            End = arm => (arm.IsUpright ? 1.36f : 1.84f, 0),
        };

    static Sleeve Armoured(float size) =>
        new()
        {
            Cut = (d, _) => new(d.Second, 4, 1.95f) { IsUnderArmour = true },
            Upper = (s, d, arm) => SleevePieces.Pauldron(s, d, arm, size),
            Lower = SleevePieces.Vambrace,
            Hand = d => d.Main,
        };

    sealed record Sleeve
    {
        /// <summary>The cut of a sleeve that covers the elbow. Null for any other.</summary>
        public Func<Draft, Arm, SetInSleeve>? Cut { get; init; }

        /// <summary>Draws what the part above the elbow has besides the cut.</summary>
        public Action<Sheet, Draft, Arm>? Upper { get; init; }

        /// <summary>Draws what the part on the forearm has besides the cut.</summary>
        public Action<Sheet, Draft, Arm>? Lower { get; init; }

        /// <summary>Whether it belongs to a shirt under the top.</summary>
        public bool IsShirt { get; init; }

        /// <summary>The colours of the hand, bare or gloved.</summary>
        public Func<Draft, Tone> Hand { get; init; } = d => d.Skin;

        /// <summary>Where the skin of the arm begins to show, without a cut.</summary>
        public float BareFrom { get; init; }

        /// <summary>The place on the forearm at which a cut ends, as a rule in a buttoned cuff, and how far the cuff reaches beyond it.</summary>
        public Func<Arm, (float Place, float Cuff)> End { get; init; } = arm => (SleevePieces.CuffAt(arm), 7);

        /// <summary>The area in which the hand is in front of the sleeve. Null if the sleeve covers the wrist.</summary>
        public Func<Sheet, Arm, SKPath?>? Uncovered { get; init; }
    }

    static Sleeve Of(Draft d) => sleeves[d.Dress.Sleeves];

    /// <summary>Returns the cut of a sleeve that covers the elbow.</summary>
    public static SetInSleeve CutOf(Draft d, Arm arm) => Of(d).Cut!(d, arm);

    /// <summary>Returns whether the sleeves belong to a shirt under the top.</summary>
    public static bool OfShirt(Draft d) => Of(d).IsShirt;

    /// <summary>Returns where the skin of the arm begins to show.</summary>
    public static float BareFrom(Draft d) => Of(d) is { Cut: null } sleeve ? sleeve.BareFrom : 1;

    /// <summary>Returns where a long sleeve ends on the forearm, and how far its cuff reaches beyond that place. Null for any other.</summary>
    public static (float Place, float Cuff)? EndOf(Draft d, Arm arm) => Of(d) is { Cut: not null } sleeve ? sleeve.End(arm) : null;

    /// <summary>Returns the colours of the hand, bare or gloved.</summary>
    public static Tone Hand(Draft d) => Of(d).Hand(d);

    /// <summary>Draws the part of a sleeve above the elbow. A raised forearm is drawn in front of it.</summary>
    public static void DrawUpper(Sheet s, Draft d, Arm arm)
    {
        Of(d).Cut?.Invoke(d, arm).DrawUpper(s, d, arm);
        Of(d).Upper?.Invoke(s, d, arm);
    }

    /// <summary>Draws the part of a sleeve on the forearm.</summary>
    public static void DrawLower(Sheet s, Draft d, Arm arm)
    {
        Of(d).Cut?.Invoke(d, arm).DrawLower(s, d, arm);
        Of(d).Lower?.Invoke(s, d, arm);
    }

    /// <summary>Returns the area in which the hand is in front of its sleeve. Null if the sleeve covers the wrist.</summary>
    public static SKPath? Uncovered(Sheet s, Draft d, Arm arm) => Of(d).Uncovered?.Invoke(s, arm);
}
