using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The number of stars that a player has earned in the tower, for the profile.</summary>
sealed class TowerProfile : IProfilePart
{
    public void Fill(Call call, Person person, ProfileDataEntity profile)
    {
        Tower tower = TowerTable.Normal;
        profile.tower_quest_max_star_count = tower.MostStars;
        profile.tower_quest_get_star_count = person.Account is { } account
            ? call.For(account).AscentOf(tower).Stars()
            : person.ShareOf(tower.MostStars);
    }
}
