namespace VEM.Character;

/// <summary>The content of a character's profile card.</summary>
public sealed record UnitProfileCardModel
{
    public int UnitId { get; init; }
    public int UnitIllustId { get; init; }

    /// <summary>A <see cref="CharaViewType"/>.</summary>
    public int UnitViewType { get; init; }
    public string CharacterName { get; init; } = "";
    public string FullName { get; init; } = "";
    public string UnitName { get; init; } = "";
    public int Rarity { get; init; }
    public int MaxRarity { get; init; }
    public int AttributeType { get; init; }
    public int Camp { get; init; }
    public int Role { get; init; }
    public string Birthday { get; init; } = "";
    public int Constellation { get; init; }

    /// <summary>The character's guardian star.</summary>
    public string GuardianStart { get; init; } = "";
    public int Affiliation { get; init; }
    public int SchoolYear { get; init; }
    public string Committee { get; init; } = "";
    public string Club { get; init; } = "";
    public string Hobby { get; init; } = "";
    public string Cv { get; init; } = "";
    public string Profile { get; init; } = "";

    /// <summary>Creates the card of a character. Its picture shows her in uniform.</summary>
    public static UnitProfileCardModel Of(UnitModel unit) =>
        new()
        {
            UnitId = unit.GetIdValue(),
            UnitIllustId = unit.Picture.GetIdValue(),
            UnitViewType = (int)CharaViewType.Unitform,
            CharacterName = unit.Name,
            FullName = unit.FullName,
            UnitName = unit.NickName,
            Rarity = unit.Rarity,
            MaxRarity = unit.MaxRarity,
            AttributeType = unit.Attribute,
            Camp = unit.Union,
            Role = unit.Role,
            Birthday = unit.Birthday,
            Constellation = unit.Constellation,
            GuardianStart = unit.GuardianStar,
            Affiliation = unit.Affiliation,
            SchoolYear = unit.SchoolYear,
            Committee = unit.Committee,
            Club = unit.Club,
            Hobby = unit.Hobby,
            Cv = unit.Cv,
            Profile = unit.Profile,
        };

    public static UnitProfileCardModel Of(UnitEntity entity)
    {
        using UnitModel unit = UnitModel.Of(entity);
        return Of(unit) with { UnitViewType = entity.unit_view_type };
    }

    public static UnitProfileCardModel Of(PictureBookUnitEntity entity) =>
        new()
        {
            UnitId = entity.unit_id,
            UnitIllustId = entity.unit_illust_id,
            UnitViewType = entity.unit_view_type,
            CharacterName = entity.character_name,
            FullName = entity.full_name,
            UnitName = entity.unit_name,
            Rarity = entity.rarity,
            MaxRarity = entity.max_rarity,
            AttributeType = entity.attr_type,
            Camp = entity.camp,
            Role = entity.role,
            Birthday = entity.birthday,
            Constellation = entity.constellation,
            GuardianStart = entity.guardian_star,
            Affiliation = entity.affiliation,
            SchoolYear = entity.school_year,
            Committee = entity.committee,
            Club = entity.club,
            Hobby = entity.hobby,
            Cv = entity.cv,
            Profile = entity.profile,
        };
}
