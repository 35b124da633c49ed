namespace VEM.Network.Domain;

public class HomeUnitListRepository : IResult
{
    public HomeUnitListResultEntity result = new();
}

public class HomeUnitListResultEntity
{
    public SetFavoritUnit[] set_unit_list = [];
    public FavoritUnit[] unit_list = [];
}

/// <summary>The character at one position of the home screen.</summary>
public class SetFavoritUnit
{
    public int post_type;
    public int unit_id;

    /// <summary>1 school uniform, 2 battle dress.</summary>
    public int unit_view_type;
}

/// <summary>A character who can be chosen for it.</summary>
public class FavoritUnit
{
    public int character_id;
    public int unit_id;
    public int rarity;
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
}

public class HomeUnitChangeRequestEntity : IRequest<HomeUnitChangeRepository>
{
    public int post_type;

    /// <summary>0 removes the character from the position.</summary>
    public int unit_id;
    public int unit_view_type;
}

public class HomeUnitChangeRepository : IResult
{
    public HomeUnitChangeResultEntity result = new();
}

public class HomeUnitChangeResultEntity
{
    public SetFavoritUnit[] set_unit_list = [];
}

public class HomeUnitOnlyRepository : IResult
{
    public HomeUnitOnlyResultEntity result = new();
}

public class HomeUnitOnlyResultEntity
{
    public HomeUnitEntity[] home_unit_list = [];
}
