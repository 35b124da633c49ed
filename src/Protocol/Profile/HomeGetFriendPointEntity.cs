namespace VEM.Network.Domain;

/// <summary>The friend points since the last visit; -1 if the server doesn't send them.</summary>
public class HomeGetFriendPointEntity
{
    public int follow_count = -1;
    public int follow_point = -1;
    public int other_rental_count = -1;
    public int other_rental_point = -1;
    public int mutual_follows_rental_count = -1;
    public int mutual_follows_rental_point = -1;
}
