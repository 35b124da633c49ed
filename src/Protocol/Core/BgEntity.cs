namespace VEM.Network.Domain;

/// <summary>The background of one kind of screen: 1 quest, 2 gacha, 3 home, 4 preparation, 5 story, 6 shop.</summary>
public class BgEntity
{
    public int screen_type;
    public string bg_id = "";
}
