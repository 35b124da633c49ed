namespace VEM.Network.Domain;

/// <summary>Something that has been unlocked, and where it can be found.</summary>
public class ContentsUnlockListEntity
{
    public string name = "";
    public int move_type;
    public int move_value_1;
    public int move_value_2;
    public int move_value_3;
}
