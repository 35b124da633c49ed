namespace VEM.PictureBook;

/// <summary>
/// Replays a character's cut-ins and her transformation. Her profile is hidden meanwhile. The pictures are in memory only during the
/// replay.
/// </summary>
sealed class PictureBookDirectionPlayer(ActionPresenter owner, CharaDetailView view) : ActionPart(owner)
{
    const float FadeSeconds = 0.3f;

    // The indices of the rows for these animations.
    const int SecondAttackRow = 1;
    const int ExSkillRow = 2;

    const int TransformationType = 4;

    /// <summary>The id of the only character whose entrance is replayed with a single star.</summary>
    const int PlainEntranceId = 1006001;

    /// <summary>Replays the animation of a row. The profile is shown again, even if the replay fails.</summary>
    public async Task PlayDirection(int row, PictureBookUnitEntity unit)
    {
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(Gone);
        SceneObject? stage = null;
        try
        {
            string path = row > ExSkillRow ? GachaCharaGetAnimView.Template : EffectCutinManager.Key;
            Task<Template?> template = AssetWrapper<Template>.Hold(path, shown.Token);
            await Task.WhenAll(template, HideUi(), HeaderController.Hide(), FooterController.Hide());
            StopIfOver();
            stage = (await template)?.Instantiate(view.Object);
            if (stage?.Get<EffectCutinManager>() is { } cutins)
                await PlayCutin(cutins, row, unit, shown.Token);
            else if (stage?.Get<GachaCharaGetAnimView>() is { } entrance)
                await entrance.Replay(EntranceOf(unit), shown.Token);
        }
        finally
        {
            stage?.DestroyNow();
            shown.Cancel();
            if (!Gone.IsCancellationRequested)
                await Task.WhenAll(ShowUi(), FooterController.Show(forced: false), HeaderController.Show(HeaderType.Other, forced: true));
        }
    }

    static async Task PlayCutin(EffectCutinManager cutins, int row, PictureBookUnitEntity unit, CancellationToken shown)
    {
        await cutins.LoadCutin([unit.unit_id], new BattleLoadManager(shown));
        shown.ThrowIfCancellationRequested();
        if (row == ExSkillRow)
        {
            string line = unit.direction_list[row].dialogue;
            await cutins.SetExCutin(unit.unit_id, string.IsNullOrEmpty(line) ? unit.unit_name : line, modeChange: false);
        }
        else
        {
            await cutins.SetNormalCutin(unit.unit_id, canSkill: row == SecondAttackRow, critical: false, modeChange: false);
        }
    }

    static GachaEmissionModel EntranceOf(PictureBookUnitEntity unit)
    {
        PictureBookUnitDirectionEntity? scene = Array.Find(unit.direction_list, each => each.direction_type == TransformationType);
        return new GachaEmissionModel
        {
            UnitId = unit.unit_id,
            CharaName = unit.character_name,
            UnitName = unit.unit_name,
            AttrType = unit.attr_type,
            UnitRarity = unit.unit_id == PlainEntranceId ? 1 : GachaEmissionModel.TopRarity,
            CharaSerif = scene?.dialogue ?? "",
            CutType = scene?.cut_in_pattern ?? 1,
        };
    }

    async Task HideUi()
    {
        view.PortraitRoot.Object.SetActive(false);
        await FadeUi(to: 0);
        view.Ui.Object.SetActive(false);
    }

    Task ShowUi()
    {
        view.PortraitRoot.Object.SetActive(true);
        view.Ui.Object.SetActive(true);
        return FadeUi(to: 1);
    }

    Task FadeUi(float to)
    {
        UIUtility.Fade(view.Ui.Object, FadeSeconds, view.Ui.Alpha, to);
        return Clock.Delay((int)(FadeSeconds * 1000), Gone);
    }
}
