namespace VEM.Team;

/// <summary>The buttons of the preparation hub, in their order on the screen.</summary>
public enum PreparationBtnType
{
    Team = 0,
    Chara = 1,
    Equip = 2,
}

/// <summary>The guide of the preparation hub, and what she says about each button.</summary>
public sealed class PreparationTopModel : IModel
{
    public Guide Chara { get; } = new(1014001, "ゆめ先生", "ここではOrvaneや装備を育成したり、チームの編成が行えるよ！");

    public static string HintOf(PreparationBtnType door) =>
        door switch
        {
            PreparationBtnType.Team => "最大5人のOrvaneでチームを編成できるよ！",
            PreparationBtnType.Chara => "OrvaneのLVアップをはじめとした、さまざまな育成が行えるよ！",
            _ => "持っている装備のLVアップや売却ができるよ！",
        };
}
