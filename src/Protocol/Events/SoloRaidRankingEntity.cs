/*
 * Holds one row of the ranking as plain data; wave_list breaks the result down by round, in a type
 * whose members come from BattleStartWaveScoreList.
 */
namespace VEM.Network.Domain;

/// <summary>One player in a solo raid's ranking.</summary>
public class SoloRaidRankingEntity
{
    public int rank;
    public string rank_text = "";
    public string user_nm = "";
    public int user_rank;
    public string open_id = "";
    public ProfileUnitIconEntity profile_unit = new();
    public SoloRaidRoundScoreEntity[] wave_list = [];
}

public class SoloRaidRoundScoreEntity : BattleStartWaveScoreList;
