namespace VEM.Character;

/// <summary>What characters and sisters have in common: their data, and the marks that lists and teams set.</summary>
public abstract class RosterEntry : ModelBase, IListItemModel
{
    readonly ReactiveProperty<int> id = new(0);

    /// <summary>The id of the character's or sister's card; 0 for an empty place in a team. A person can have several cards.</summary>
    public ReadOnlyReactiveProperty<int> Id => id;

    /// <summary>The type that a row's touch events report. Team lists store the row's index here.</summary>
    public int Type { get; set; } = (int)ItemType.Chara;

    /// <summary>The id of the player's own copy of the card. A copy that was gained later has a higher id.</summary>
    public int U_UnitId { get; set; }

    /// <summary>The id of the person. Several cards can show the same person.</summary>
    public int CharaId { get; set; }
    public string Name { get; set; } = "";

    /// <summary>The name in kana, for sorting.</summary>
    public string NameKana { get; set; } = "";
    public PictureModel Picture { get; } = new();

    /// <summary>A <see cref="UnitAttribute"/>.</summary>
    public int Attribute { get; set; }

    /// <summary>A <see cref="UnitRole"/>.</summary>
    public int Role { get; set; }

    /// <summary>The main camp. A character can belong to several.</summary>
    public int Union { get; set; }

    /// <summary>The bonus in the current event, in percent.</summary>
    public int EffectRate { get; set; }

    /// <summary>Whether the character or sister is new to the player.</summary>
    public bool NoticeFlg { get; set; }
    public bool IsSelect { get; set; }

    /// <summary>Whether the character or sister has already fought, in a quest in which each can fight only once.</summary>
    public bool IsUsed { get; set; }

    /// <summary>Whether the character or sister is borrowed from another player.</summary>
    public bool IsRental { get; set; }

    /// <summary>Whether the character or sister is in the team that is being edited.</summary>
    public bool Assigned { get; set; }

    /// <summary>Whether the next character or sister that the player chooses will replace this one.</summary>
    public bool ChangeTarget { get; set; }

    public int GetIdValue() => id.Value;

    public void SetIdValue(int value) => id.Value = value;
}
