namespace VEM.Character;

/// <summary>What characters and sisters have in common: who she is, and the marks that lists and teams set on her.</summary>
public abstract class RosterEntry : ModelBase, IListItemModel
{
    readonly ReactiveProperty<int> id = new(0);

    /// <summary>The card; 0 is an empty place.</summary>
    public ReadOnlyReactiveProperty<int> Id => id;

    /// <summary>What a row's touches carry; team lists put the row's place here.</summary>
    public int Type { get; set; } = (int)ItemType.Chara;

    /// <summary>The player's own copy of the card. It rises in the order in which they were gained.</summary>
    public int U_UnitId { get; set; }

    /// <summary>The person behind all of her cards.</summary>
    public int CharaId { get; set; }
    public string Name { get; set; } = "";

    /// <summary>The reading of the name.</summary>
    public string NameKana { get; set; } = "";
    public PictureModel Picture { get; } = new();

    /// <summary>A <see cref="UnitAttribute"/>.</summary>
    public int Attribute { get; set; }

    /// <summary>A <see cref="UnitRole"/>.</summary>
    public int Role { get; set; }

    /// <summary>Her main camp.</summary>
    public int Union { get; set; }

    /// <summary>Her bonus in the running event, in percent.</summary>
    public int EffectRate { get; set; }

    /// <summary>She is new to the player.</summary>
    public bool NoticeFlg { get; set; }
    public bool IsSelect { get; set; }

    /// <summary>She has fought already, where everyone may only once.</summary>
    public bool IsUsed { get; set; }

    /// <summary>She is borrowed from another player.</summary>
    public bool IsRental { get; set; }

    /// <summary>She stands in the team that is edited.</summary>
    public bool Assigned { get; set; }

    /// <summary>She is the one to be replaced.</summary>
    public bool ChangeTarget { get; set; }

    public int GetIdValue() => id.Value;

    public void SetIdValue(int value) => id.Value = value;
}
