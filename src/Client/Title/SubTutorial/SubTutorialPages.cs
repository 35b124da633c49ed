namespace VEM.Title;

static class SubTutorialPages
{
    const string AdultPage = "034_03";

    /// <summary>Asks the server for the pages of a guide.</summary>
    /// <returns>None when the call failed.</returns>
    public static async Task<string[]?> Fetch(SubTutorialSceneType type)
    {
        var answer = await RepositoryClient.Get<SubTutorialDataListRequest, SubTutorialDataListRepository>(
            ApiName.SubTutorialDataList,
            new SubTutorialDataListRequest { sub_tutorial_id = (int)type }
        );
        bool isGeneral = GameManager.Instance.GameRating == GameRatingType.general;
        return answer?.result.img_list.Select(page => page.sub_tutorial_img_id).Where(page => !isGeneral || page != AdultPage).ToArray();
    }
}
