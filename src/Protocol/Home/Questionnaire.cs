/*
 * Loads a questionnaire with its questions and their possible answers. The question and answer ids
 * received here are the ones that SaveQuestionnaireAnswerRquest sends back.
 */
namespace VEM.Network.Domain;

public class QuestionnaireDataRquest : IRequest<QuestionnaireDataRepository>
{
    /// <summary>
    /// For a banner with move_type 19, this is its move_value.
    /// </summary>
    public int questionnaire_group_id;
}

public class QuestionnaireDataRepository : IResult
{
    public QuestionnaireDataEntity result = new();
}

public class QuestionnaireDataEntity
{
    public int is_answered;
    public string answered_text = "";
    public string banner_id = "";
    public string questionnaire_intro_text = "";
    public QuestionnaireListEntity[] questionnaire_list = [];
}

public class QuestionnaireListEntity
{
    public int questionnaire_id;
    public int questionnaire_no;
    public string question_text = "";

    /// <summary>1 one choice, 2 several choices, 3 free text.</summary>
    public int questionnaire_answer_type;
    public int limit_word_count;
    public int required_answer_flg;
    public QuestionnaireAnswerDataEntity[] answer_list = [];
}

public class QuestionnaireAnswerDataEntity
{
    /// <summary>
    /// A long, unlike the other ids here; answer_id_list uses the same type, so both must change
    /// together.
    /// </summary>
    public long answer_id;
    public string answer_content = "";
}
