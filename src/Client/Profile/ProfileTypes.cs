namespace VEM.Profile;

public enum ProfileSubPresenterType
{
    Top = 0,
    RentalDetail = 1,
}

/// <summary>The pages of a profile. The values are also the ids of their tabs.</summary>
public enum ProfileType
{
    Profile = 0,
    DetailData = 1,
}

/// <summary>The rows on the first page of a profile.</summary>
public enum ProfileStatusButtons
{
    Name = 0,
    Birthday = 1,
    Rank = 2,
    Power = 3,
    PlayerId = 4,
    Clan = 5,
}
