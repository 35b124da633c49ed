/*
 * Answers two calls about the vote's result. One brings the picture, the scenarios and whether the
 * player has watched it; the other adds no data to EmptyRepository.
 */
namespace VEM.Network.Domain;

public class PopuplarityVoteResultRepository : IResult
{
    public PopuplarityVoteResultEntity result = new();
}

public class PopuplarityVoteResultEntity
{
    /// <summary>Whether the player has watched the result.</summary>
    public int is_view_result;
    public string img_file_name = "";
    public FirstPlayScenarioEntity[] play_scenario = [];
}

public class PopuplarityVoteResultCheckRepository : EmptyRepository;
