namespace VEM.Network.Domain;

public class PreparationTopRepository : IResult
{
    public PreparationTopEntity result = new();
}

/// <summary>The badges on the buttons for characters and equipment.</summary>
public class PreparationTopEntity
{
    public int chara_batch;
    public int equip_batch;
}
