namespace VEM.Network.Domain;

/// <summary>The parts of a score.</summary>
public class BattleEndScoreDetailEntity
{
    public int condition_type;
    public long condition_value;
    public int point;
}

public class BattleEndWaveScoreList
{
    public int wave;
    public int score;
    public BattleEndScoreDetailEntity[] score_detail = [];
}
