/*
 * Carries the past draws, each with its date, button and characters. GachaJson names only the
 * outer type; the source generator reaches the nested ones through its fields.
 */
namespace VEM.Network.Domain;

public class GachaHistoryRepository : IResult
{
    public GachaHistoryResultEntity result = new();
}

public class GachaHistoryResultEntity
{
    public GachaHistoryEntity[] gacha_history_list = [];
}

public class GachaHistoryEntity
{
    /// <summary>
    /// Plain text, which has to be parsed before dates are compared.
    /// </summary>
    public string hst_date = "";
    public string gacha_name = "";
    public string button_name = "";
    public EmissionUnitEntity[] emission_unit_list = [];
}

public class EmissionUnitEntity
{
    public int rarity;
    public string character_name = "";
    public string unit_name = "";
}
