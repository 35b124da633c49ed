using static VEM.Team.TeamAutoButtonType;

namespace VEM.Team;

/// <summary>The rows of the popup for automatic formation, from top to bottom.</summary>
public enum TeamAutoButtonType
{
    Attribute = 0,
    Union = 1,
    Attack = 2,
    Affiliate = 3,

    /// <summary>Whether to prefer characters with an event's bonus.</summary>
    Effect = 4,

    /// <summary>No conditions: the strongest team.</summary>
    MaxPower = 5,
}

/// <summary>The conditions for forming a team automatically. The caller sends them to the server.</summary>
/// <param name="buttonTypes">The rows of conditions to offer.</param>
public sealed class PopupTeamAutoModel(IEnumerable<TeamAutoButtonType> buttonTypes, bool useEffect = false) : PopupQuestionModel
{
    const int Prefer = 0;
    const int Ignore = 1;

    /// <summary>The chosen conditions, with a group for each row. The groups of the last two rows stay empty.</summary>
    FilterFlags conditions = new(6, 4, 4, 9, 2, 1);

    public IReadOnlyList<FilterGroup> Rows { get; } = [.. buttonTypes.Distinct().Order().Select(RowOf)];
    public bool UseEffect { get; private set; } = useEffect;

    /// <summary>Whether the rows are read-only.</summary>
    public bool IsInvalidAttrBtn { get; init; }

    /// <summary>Whether this is the tutorial, in which only the confirm button works.</summary>
    public bool IsTutorial { get; init; }

    /// <summary>Called when the popup has opened.</summary>
    public Action? Opened { get; init; }

    /// <summary>The buttons that are shown as selected.</summary>
    public FilterFlags Selected =>
        conditions.With((int)Effect, UseEffect ? Prefer : Ignore).With((int)MaxPower, conditions.IsOn ? [] : [0]);

    public int[] GetSelectedAttributes() => ValuesOf(TeamAutoButtonType.Attribute);

    public int[] GetSelectCamp() => ValuesOf(Union);

    public int[] GetSelectAttack() => ValuesOf(Attack);

    public int[] GetSelectAffiliation() => ValuesOf(Affiliate);

    int[] ValuesOf(TeamAutoButtonType row) =>
        [.. RowOf(row).Choices.Select(choice => choice.Flag).Where(flag => conditions.IsSet((int)row, flag))];

    /// <summary>Updates the conditions after the player has pressed a button.</summary>
    /// <param name="toggled"><see cref="Selected"/> with the pressed button toggled.</param>
    public void Take(FilterFlags toggled)
    {
        if (IsPressed(MaxPower))
            conditions = conditions.Cleared;
        else if (IsPressed(Effect))
            UseEffect ^= toggled.IsSet((int)Effect, UseEffect ? Ignore : Prefer);
        else
            conditions = toggled.With((int)Effect).With((int)MaxPower);

        bool IsPressed(TeamAutoButtonType row) => toggled.GetMask((int)row) != Selected.GetMask((int)row);
    }

    static FilterGroup RowOf(TeamAutoButtonType type) =>
        type switch
        {
            TeamAutoButtonType.Attribute => new((int)type, "属性", UnitFilterChoices.Attributes),
            Union => new((int)type, "種族", UnitFilterChoices.Camps),
            Attack => new((int)type, "攻撃タイプ", UnitFilterChoices.AttackTypes),
            Affiliate => new((int)type, "所属", UnitFilterChoices.Affiliations),
            Effect => new((int)type, "特効", new FilterChoice(Prefer, "優先する", "Kit/DropUp"), new FilterChoice(Ignore, "優先しない")),
            _ => new((int)type, "条件なし", new FilterChoice(0, "最大戦力", "Icon/Sword")),
        };
}
